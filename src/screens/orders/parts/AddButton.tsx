import { CustomButton } from '@/components/buttons';

interface Props {
  /** Something that belongs to the order is still on its way. */
  isWaiting?: boolean;
  onPress: () => void;
}

export const AddButton = ({ isWaiting = false, onPress }: Props) => (
  <CustomButton text="Add to Cart" isLoading={isWaiting} disabled={isWaiting} onPress={onPress} />
);
