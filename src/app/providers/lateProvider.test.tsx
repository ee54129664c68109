import { render, screen, userEvent } from '@testing-library/react-native';
import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { Text } from 'react-native';
import { markFirstUsableScreen } from '@/core/navigation/firstScreen';
import { lateProvider } from './lateProvider';

const NoticeContext = createContext({ show: (_: string) => {} });

function NoticeProvider({ children }: PropsWithChildren) {
  const [notice, setNotice] = useState('');
  const [service] = useState({ show: setNotice });
  return (
    <NoticeContext value={service}>
      {children}
      <Text>notice: {notice}</Text>
    </NoticeContext>
  );
}

function Screen() {
  const { show } = useContext(NoticeContext);
  // As a task does that is under way while the service is loaded.
  const [atFirst] = useState({ show });
  const [presses, setPresses] = useState(0);
  const press = () => {
    setPresses(presses + 1);
    show(`press ${presses + 1}`);
  };
  return (
    <>
      <Text onPress={press}>pressed {presses} times</Text>
      <Text onPress={() => atFirst.show('done')}>finish the task</Text>
    </>
  );
}

test('what a screen asks before the service is loaded is done then, and the screen stays', async () => {
  const LateNoticeProvider = lateProvider(
    NoticeContext,
    async () => ({ NoticeProvider }),
    'NoticeProvider',
  );
  await render(
    <LateNoticeProvider>
      <Screen />
    </LateNoticeProvider>,
  );
  await userEvent.press(screen.getByText('pressed 0 times'));
  expect(screen.queryByText('notice: press 1')).toBeNull();

  markFirstUsableScreen();
  expect(await screen.findByText('notice: press 1')).toBeTruthy();
  await userEvent.press(screen.getByText('pressed 1 times'));
  expect(screen.getByText('notice: press 2')).toBeTruthy();
  await userEvent.press(screen.getByText('finish the task'));
  expect(screen.getByText('notice: done')).toBeTruthy();
});
