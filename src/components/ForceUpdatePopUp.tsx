export const ForceUpdatePopUp = () => null;
