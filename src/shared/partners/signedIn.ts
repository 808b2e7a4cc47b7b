import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';

/** Partners know the investor who is signed in, never another member of the family. */
export const investorIds = () => ({ arnId: getArnIDforAPI(), clientId: getClientIDString() });
