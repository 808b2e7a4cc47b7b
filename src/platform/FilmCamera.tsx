import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { FilmCameraHandle, FilmCameraProps } from './filmProps';

export type { Film, FilmCameraHandle } from './filmProps';

/** The live picture of the camera, which can be filmed. */
export function FilmCamera({ ref, facing, onReady, onMissing }: FilmCameraProps) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(
    ref,
    (): FilmCameraHandle => ({
      async film(maxDuration) {
        const film = await camera.current?.recordAsync({ maxDuration });
        if (!film) throw new Error('No film');
        const isQuickTime = /\.mov$/i.test(film.uri);
        return { uri: film.uri, type: isQuickTime ? 'video/quicktime' : 'video/mp4' };
      },
      stop: () => camera.current?.stopRecording(),
    }),
    [],
  );
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      mode="video"
      videoQuality="720p"
      facing={facing}
      onCameraReady={onReady}
      onMountError={onMissing}
    />
  );
}
