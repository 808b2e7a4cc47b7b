/*
 * Opens a camera stream for the wanted side, shows it in a video element and records it on
 * request. The handle's film starts a recorder on that stream, and its promise settles once the
 * recorder has stopped, by the handle, the time limit or the cleanup. The refs share the stream
 * and the recording between the effect and the handle.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import type { Film, FilmCameraHandle, FilmCameraProps } from './filmProps';

export type { Film, FilmCameraHandle, FilmCameraProps } from './filmProps';

/**
 * Tried in this order, so MP4 wins where the browser can record both.
 */
const kinds = ['video/mp4', 'video/webm'];

/** A page that came without encryption knows of no cameras: there it fails, as where they are refused. */
async function openCamera(facing: FilmCameraProps['facing']) {
  // Bare values are wishes, not demands: a camera without this size or side is still opened.
  const video = { facingMode: facing === 'front' ? 'user' : 'environment', width: 1280, height: 720 };
  return navigator.mediaDevices.getUserMedia({ video, audio: true });
}

function filmOf(stream: MediaStream, seconds: number) {
  const mimeType = kinds.find((kind) => MediaRecorder.isTypeSupported(kind));
  const recorder = new MediaRecorder(stream, { mimeType });
  const parts: Blob[] = [];
  // The recorder delivers its data before it reports the stop, so the parts are complete by then.
  // After an error the promise is settled, and a later stop changes nothing.
  const film = new Promise<Film>((resolve, reject) => {
    recorder.ondataavailable = ({ data }) => parts.push(data);
    recorder.onerror = () => reject(new Error('No film'));
    recorder.onstop = () => {
      const film = new Blob(parts, { type: mimeType ?? 'video/webm' });
      // Whoever stops at once, or has a slow machine, has filmed nothing.
      if (film.size) resolve({ uri: URL.createObjectURL(film), type: film.type });
      else reject(new Error('No film'));
    };
  });
  // The arrow function defers reading stop, which is only defined below. A limit of 30 seconds
  // gives 30000 milliseconds.
  const timer = setTimeout(() => stop(), seconds * 1000);
  const stop = () => {
    clearTimeout(timer);
    // The timer, the handle and the cleanup may each call this; a recorder that has ended is left
    // alone.
    if (recorder.state !== 'inactive') recorder.stop();
  };
  recorder.start();
  return { film, stop };
}

/** The live picture of the camera, which can be filmed. */
export function FilmCamera({ ref, facing, onReady, onMissing }: FilmCameraProps) {
  const view = useRef<HTMLVideoElement>(null);
  const stream = useRef<MediaStream>(undefined);
  const recording = useRef<ReturnType<typeof filmOf>>(undefined);
  const ready = useEffectEvent(onReady);
  const missing = useEffectEvent(onMissing);

  useEffect(() => {
    let isOpen = true;
    const letGo = () => stream.current?.getTracks().forEach((track) => track.stop());
    openCamera(facing).then(
      (opened) => {
        // Stored before the check because letGo reads the ref: a stream that arrives after the
        // cleanup is released at once.
        stream.current = opened;
        if (!isOpen) return letGo();
        view.current!.srcObject = opened;
        ready();
      },
      () => isOpen && missing(),
    );
    return () => {
      isOpen = false;
      // The recorder stops before its tracks do, so an unfinished film still settles.
      recording.current?.stop();
      letGo();
    };
  }, [facing]);

  useImperativeHandle(
    ref,
    (): FilmCameraHandle => ({
      // Needs an open stream, so it may be called only after onReady.
      film(seconds) {
        recording.current = filmOf(stream.current!, seconds);
        return recording.current.film;
      },
      stop: () => recording.current?.stop(),
    }),
    [],
  );
  return (
    <video
      ref={view}
      autoPlay
      muted
      playsInline
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        transform: facing === 'front' ? 'scaleX(-1)' : undefined,
      }}
    />
  );
}
