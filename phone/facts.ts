export interface Alert {
  title: string;
  message: string;
  /** What each button does, by its text. */
  buttons: Record<string, () => void>;
  /** Android tells that it is gone without an answer. */
  dismiss?: () => void;
}

/** What a journey may know and change of its phone, beside the screen. */
export interface Facts {
  isIOS: boolean;
  stored: Map<string, string>;
  /** What nobody can read in a copy of the phone. An iPhone's outlives the app. */
  keychain: Map<string, string>;
  /** What lies on the phone for the app, by its address. */
  files: Map<string, string>;
  /** Those that wait for an answer. */
  alerts: Alert[];
  /** What the app handed to the phone to open: addresses, its settings, a text to share. */
  opened: string[];
  /** The link that opened the app last, until the app has cleared it. */
  link?: string;
  /** Under which the platform's notifications reach this phone. */
  tokens: string[];
  /** The text of the notification that was tapped to start the app. */
  notification?: string;
  /** The app runs in the one that shows projects under development, where no notification arrives. */
  isPreview?: boolean;
  /** The keypad for numbers has a comma in place of the point, as in much of the world. */
  hasComma?: boolean;
  /** So short of memory that the system ends the app as soon as the camera covers it. */
  isShort?: boolean;
  /** What the camera has brought back since: the phone hands it to the app's next run. */
  lost: object[];
  /** Whether the investor allows what the app asks for. */
  isAllowing: boolean;
  /** Android's date dialog, while it is open. */
  pickDate?: (date: Date) => void;
  /** What screen readers are told beside what stands on the screen. */
  readOut: string[];
  /** Whatever the app says that it should not: failures, warnings, styles that no phone reads. */
  problems: string[];
}
