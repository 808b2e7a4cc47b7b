export interface BuildOverrides {
  brand?: string;
  appType?: 'common' | 'personalize' | 'robo';
  /** A client firm's id, or "" for none. */
  client?: string;
  isIOS?: boolean;
  loginScreen?: string;
}

/** A phone's build is what it is. */
export const buildOverrides = (): BuildOverrides => ({});
