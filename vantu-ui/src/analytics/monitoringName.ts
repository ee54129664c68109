/** Names a control for monitoring. */
export const monitoringName = (name: string | undefined) => ({ 'dd-action-name': name });
