type EventName = 'select_content' | 'login' | 'join_group' | 'tutorial_begin' | 'screen_view';
type Parameters = Record<string, string>;

/**
 * Where the app reports what is used. It needs an account with an analytics service; until there is one, nothing is
 * sent. The service's client is put in here and nowhere else.
 */
export const analytics = {
  logEvent(_name: EventName, _parameters?: Parameters) {},
  setUserId(_id: string | null) {},
  setUserProperty(_name: string, _value: string) {},
};
