/*
 * Answers the same questions in a browser, which has no separate request for camera, microphone or
 * position: it asks when they are first used, so they are used briefly.
 */
import type { PermissionKind, PermissionResult } from './permissionService';

const askForMedia = async (media: MediaStreamConstraints): Promise<PermissionResult> => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(media);
    // Otherwise the camera or microphone would stay on after the question.
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    // A computer without a camera gives NotFoundError, thus 'unavailable', as does a browser that
    // lacks mediaDevices, where the call itself throws.
    return error instanceof DOMException && error.name === 'NotAllowedError' ? 'denied' : 'unavailable';
  }
};

const askForLocation = () =>
  new Promise<PermissionResult>((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      // Without a position, the permission may still have been given.
      ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'denied' : 'granted'),
    );
  });

const requests: Record<PermissionKind, () => Promise<PermissionResult>> = {
  camera: () => askForMedia({ video: true }),
  microphone: () => askForMedia({ audio: true }),
  location: askForLocation,
  storage: async () => 'granted',
  notifications: async () => 'unavailable',
};

export const requestPermission = (kind: PermissionKind) => requests[kind]();

/** A browser's settings cannot be opened by a page. */
export const openAppSettings = async () => {};
