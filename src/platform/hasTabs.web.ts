export const hasTabs = true;
