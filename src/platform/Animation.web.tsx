import player from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';

export function Animation({ source, style }: AnimationProps) {
  const box = useRef<View>(null);

  useEffect(() => {
    const animation = player.loadAnimation({
      // In a browser a view is an element.
      container: box.current as unknown as Element,
      // The player writes into the document that it is given.
      animationData: structuredClone(source),
      loop: false,
    });
    return () => animation.destroy();
  }, [source]);

  return <View ref={box} style={style} />;
}
