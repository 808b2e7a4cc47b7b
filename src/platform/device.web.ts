export const platformOS: string = 'web';

export const installedApp: { version: string | null; bundleId: string | null } = { version: null, bundleId: null };

export const androidAPILevel = async () => 0;
