import { requireNativeComponent, UIManager } from 'react-native';

/** The view that the native watch module draws under the name, where there is one. */
export const nativeView = <Props extends object>(name: string) =>
  UIManager.hasViewManagerConfig(name) ? requireNativeComponent<Props>(name) : undefined;
