import { AimvaneFactFinderForm } from '@/components/AimvaneFactFinderForm';
import { Text } from '@/components/Text';
import { goalDescription } from '@/config/tables/goals';

import type { AimvaneFactFinderLinks } from './factFinder';

/** Says how a first goal comes about. */
export const NoGoals = ({ links }: { links?: AimvaneFactFinderLinks }) => (
  <>
    <Text look="body" tone="quiet" isCentered>
      {goalDescription.description}
    </Text>
    <AimvaneFactFinderForm aimvaneFactFinderLinks={links} />
  </>
);
