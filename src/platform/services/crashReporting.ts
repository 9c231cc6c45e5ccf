/**
 * Where the app reports errors that its makers should hear of. It needs an account with a crash-reporting service;
 * until there is one, reports go nowhere. The service's client is put in here and nowhere else.
 */
export const crashReporting = {
  recordError(_error: Error, _name?: string) {},
  setAttribute(_name: string, _value: string) {},
  setUserId(_id: string) {},
};
