import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';

interface AddToItineraryButtonProps {
  onAddToItineraryPress?: () => void;
}

export function AddToItineraryButton({ onAddToItineraryPress }: AddToItineraryButtonProps) {
  const { t } = useTranslation();
  return (
    <PrimaryButton block isOneLine size="large" textAlign="center" onPress={onAddToItineraryPress}>
      {t(Resources.POS_DETAILS_ADD_ITINERARY_BUTTON)}
    </PrimaryButton>
  );
}
