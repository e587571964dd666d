/** The name under which the phone finds the app's top component, and the one that people see. */
export const appInfo = {name: 'Nexora', displayName: 'Nexora'};
