export type PermissionCallback = (error: Error | null) => void;

export const getGeneralError = () => new Error('Permissions not provided');

const check = (callback: PermissionCallback = () => {}) => callback(null);

export const checkCameraPermission = check;
export const checkLocationPermission = check;
export const checkAudioRecordPermission = check;
export const checkStorageWritePermission = async (callback?: PermissionCallback) => check(callback);
export const checkPostNotificationPermission = async (_callback?: PermissionCallback) => {};
