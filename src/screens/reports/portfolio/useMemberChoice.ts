import { useState } from 'react';

import { useRecord } from '@/session/investorRecord';
import { familyMembers, type FamilyMember } from '@/shared/family/members';

/** Whose money a tab shows: the first member's, from the moment when the tab is first seen, until another is chosen. */
export function useMemberChoice(isShown: boolean) {
  const family = useRecord(familyMembers());
  const [member, setMember] = useState<FamilyMember>();
  if (!member && isShown && family.answer?.length) setMember(family.answer[0]);
  return { family, member, setMember };
}
