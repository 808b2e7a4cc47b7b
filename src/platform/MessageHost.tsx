export const MessageHost = () => null;
