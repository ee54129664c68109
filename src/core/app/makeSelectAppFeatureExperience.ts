import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { selectApp } from './appSelectors';

export const makeSelectAppFeatureExperience = (name: string) =>
  createSelector(
    (state: RootState) => selectApp(state).featureExperiences,
    (experiences) => {
      const selectedFeature = experiences.find((experience) => experience.name === name);
      return {
        configured: selectedFeature !== undefined,
        enabled: selectedFeature?.state === 'ENABLED',
        disabled: selectedFeature?.state === 'DISABLED',
        selectedFeature,
      };
    },
  );
