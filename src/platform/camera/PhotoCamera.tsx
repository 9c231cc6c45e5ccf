/*
 * Shows the camera's picture and lets the parent take a photo through its ref. The parent's handle
 * offers only `takePicture`, which passes the call on to the camera view.
 */
import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

export type Lens = 'front' | 'back';

export type PhotoCameraHandle = {
  /** Answers the picture's address. */
  takePicture: () => Promise<string>;
};

export type PhotoCameraProps = { ref: Ref<PhotoCameraHandle>; lens: Lens; isFlashOn: boolean };

/** Fills its parent with the camera's picture. */
export function PhotoCamera({ ref, lens, isFlashOn }: PhotoCameraProps) {
  const camera = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      // Without a mounted camera this gives undefined, which the next line turns into a failure:
      // the caller gets an address or an error.
      const picture = await camera.current?.takePictureAsync();
      if (!picture) throw new Error('The camera took no picture');
      return picture.uri;
    },
  }));

  return (
    <CameraView
      ref={camera}
      facing={lens}
      flash={isFlashOn ? 'on' : 'off'}
      mirror
      mute
      style={StyleSheet.absoluteFill}
    />
  );
}
