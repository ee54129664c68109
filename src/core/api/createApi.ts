import { NavigationRouteContext } from '@react-navigation/native';
import { buildCreateApi, coreModule, reactHooksModule } from '@reduxjs/toolkit/query/react';
import { useContext, useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { askFrom } from './baseQuery/awaitedRequests';

/** A component's requests bear the screen that it stands on. */
function useDispatchFromScreen() {
  const dispatch = useDispatch();
  const screen = useContext(NavigationRouteContext)?.key;
  return useMemo(
    (): typeof dispatch => (action) => askFrom(screen, () => dispatch(action)),
    [dispatch, screen],
  );
}

/** The library's own, whose hooks also tell on which screen something was asked for. */
export const createApi = buildCreateApi(
  coreModule(),
  reactHooksModule({
    hooks: { useDispatch: useDispatchFromScreen as typeof useDispatch, useSelector, useStore },
  }),
);
