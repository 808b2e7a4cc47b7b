/*
 * Asks the phone for one kind of permission and reports the outcome to a callback: null when it
 * may go on, an Error when not. The exported checks all go through `check`, which turns to the
 * alert of `explainPermission` after a refusal. Storage and notifications first look at the
 * Android level, because the level decides which of the two is asked for at all.
 */
import { isIOS } from '@/config/build';
import { androidAPILevel } from '@/platform/device';
import { openAppSettings, requestPermission, type PermissionKind } from '@/platform/permissionService';

import { showAlert } from './messages';

/** Null when the permission was granted. */
type Callback = (error: Error | null) => void;

/**
 * Keyed by `PermissionKind`, so a new kind does not compile until it has its words here.
 */
const needs: Record<PermissionKind, { title: string; message: string }> = {
  camera: {
    title: 'App wants to access the Camera to capture images',
    message: 'Please enable Camera permission.',
  },
  location: {
    title: 'App wants to access the Location for the Video KYC Verification',
    message: 'Please enable Location Permission.',
  },
  microphone: {
    title: 'App wants to Record Audio',
    message: 'Please enable permission to Record Audio.',
  },
  storage: {
    title: 'App wants to access the External Storage',
    message: 'Please enable write permission of external storage.',
  },
  notifications: {
    title: 'You would like to receive notifications for the updates',
    message: 'Please allow push notifications.',
  },
};

/** From Android 13 on, apps ask for notifications and no longer for the shared storage. */
const android13 = 33;

export const getGeneralError = () => new Error('Permissions not provided');

/** Tells what a refused permission is for, and leads to where it can be given. */
export const explainPermission = (kind: PermissionKind, later?: () => void) =>
  showAlert({
    ...needs[kind],
    buttonCancel: 'Later',
    cancelAction: later,
    primaryButton: 'Go to Settings',
    action: openAppSettings,
  });

/**
 * For 'denied' and 'blocked' the callback is handed to the alert's "Later" button. A person who
 * goes to the settings instead leaves it uncalled.
 */
async function check(kind: PermissionKind, callback: Callback) {
  // A rejected request becomes 'unavailable', so it ends in the callback with an error and not in
  // an unhandled rejection.
  const result = await requestPermission(kind).catch(() => 'unavailable');
  if (result === 'granted') return callback(null);
  // What is neither granted nor refused, such as 'limited', gets no alert.
  if (result !== 'denied' && result !== 'blocked') return callback(getGeneralError());
  explainPermission(kind, () => callback(getGeneralError()));
}

export const checkCameraPermission = (callback: Callback = () => {}) => void check('camera', callback);

export const checkLocationPermission = (callback: Callback = () => {}) => void check('location', callback);

export const checkAudioRecordPermission = (callback: Callback = () => {}) => void check('microphone', callback);

/**
 * At level 33 the callback gets null without a request; at 32 the phone is asked.
 */
export async function checkStorageWritePermission(callback: Callback = () => {}) {
  if ((await androidAPILevel()) >= android13) callback(null);
  else await check('storage', callback);
}

/** What a wizard may need for taking and keeping pictures. Whatever the answer, it goes on. */
export function askForPictures() {
  // On Android the camera's turn comes inside the storage callback, so the two questions do not
  // overlap. That callback ignores its error, so "Later" still leads on to the camera.
  if (isIOS) checkCameraPermission();
  else void checkStorageWritePermission(() => checkCameraPermission());
}

/**
 * Below level 33 this ends without a request and without calling back.
 */
export async function checkPostNotificationPermission(callback: Callback = () => {}) {
  if ((await androidAPILevel()) >= android13) await check('notifications', callback);
}
