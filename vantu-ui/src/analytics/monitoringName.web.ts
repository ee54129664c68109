/** In the page the name stands in the attribute "data-dd-action-name". */
export const monitoringName = (name: string | undefined) => ({ dataSet: { ddActionName: name } });
