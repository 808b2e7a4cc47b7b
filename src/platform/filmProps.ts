import type { Ref } from 'react';

/** A finished film in a file of its own. */
export interface Film {
  uri: string;
  type: string;
}

export interface FilmCameraHandle {
  /** Films with sound until `stop`, or until the time is over; it fails when nothing could be recorded. */
  film: (seconds: number) => Promise<Film>;
  stop: () => void;
}

export interface FilmCameraProps {
  ref?: Ref<FilmCameraHandle>;
  facing: 'front' | 'back';
  onReady: () => void;
  /** The camera or the microphone cannot be had; named is what the investor has refused. */
  onMissing: (refused?: 'camera' | 'microphone') => void;
}
