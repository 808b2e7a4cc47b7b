// A browser has no setting for letters alone.
export {};
