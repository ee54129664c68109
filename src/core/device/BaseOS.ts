export const BaseOS = { IOS: 'IOS', ANDROID: 'ANDROID', OTHER: 'OTHER' } as const;
export type BaseOS = (typeof BaseOS)[keyof typeof BaseOS];
