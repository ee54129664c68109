import { useId } from 'react';

/** For what a dialog says below its title: who listens hears both when it opens. */
export const useDialogText = () => ({ id: useId(), dataSet: { dialogText: true } });
