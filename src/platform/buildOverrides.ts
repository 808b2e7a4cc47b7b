export interface BuildOverrides {
  brand?: string;
  appType?: 'common' | 'personalize' | 'robo';
  /** A client firm's id, or "" for none. */
  client?: string;
  isIOS?: boolean;
  loginScreen?: string;
  dashboardScreen?: string;
  /** Shows the widgets in place of the app: all names, or one part. */
  catalogue?: string;
  /** A sensor for journeys: its kind, and whether it knows the finger at each showing; at the end it is cancelled. */
  sensor?: { kind: string; answers: boolean[] };
}

declare global {
  /** Set by tests before the app starts. */
  var __BUILD__: BuildOverrides | undefined;
}

export const buildOverrides = (): BuildOverrides => globalThis.__BUILD__ ?? {};
