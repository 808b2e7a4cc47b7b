/*
 * Asks for the camera, then the microphone, and draws nothing until both are granted. The parent
 * hears of success from the mounted view, or of a refusal or failed mount through onMissing, and
 * films through the handle.
 */
import { CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { FilmCameraHandle, FilmCameraProps } from './filmProps';
import { requestPermission } from './permissionService';

export type { Film, FilmCameraHandle, FilmCameraProps } from './filmProps';

/** The live picture of the camera, which can be filmed. */
export function FilmCamera({ ref, facing, onReady, onMissing }: FilmCameraProps) {
  const camera = useRef<CameraView>(null);
  const [isAllowed, setIsAllowed] = useState(false);
  // Calls the latest onMissing without making the effect depend on it, so permissions are asked
  // for once per mount.
  const missing = useEffectEvent(onMissing);
  useEffect(() => {
    let isOpen = true;
    async function ask() {
      for (const kind of ['camera', 'microphone'] as const) {
        const answer = await requestPermission(kind);
        if (!isOpen) return;
        // The first refusal ends the asking: without the camera, the microphone is not asked for.
        if (answer !== 'granted') return missing(kind);
      }
      setIsAllowed(true);
    }
    ask().catch(() => isOpen && missing());
    return () => {
      isOpen = false;
    };
  }, []);
  useImperativeHandle(
    ref,
    (): FilmCameraHandle => ({
      async film(maxDuration) {
        // Settles when the recording ends, through stop or the time limit. Before the view is
        // mounted there is no film, and the call fails.
        const film = await camera.current?.recordAsync({ maxDuration });
        if (!film) throw new Error('No film');
        const isQuickTime = /\.mov$/i.test(film.uri);
        return { uri: film.uri, type: isQuickTime ? 'video/quicktime' : 'video/mp4' };
      },
      stop: () => camera.current?.stopRecording(),
    }),
    [],
  );
  if (!isAllowed) return null;
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      mode="video"
      videoQuality="720p"
      facing={facing}
      onCameraReady={onReady}
      onMountError={() => onMissing()}
    />
  );
}
