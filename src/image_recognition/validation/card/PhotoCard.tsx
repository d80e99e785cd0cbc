import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoValidationScreenTestIds } from '@/image_recognition/components/testIds';
import { PhotoCardFooter } from '@/image_recognition/validation/card/footer/PhotoCardFooter';
import { PhotoCardHeader } from '@/image_recognition/validation/card/PhotoCardHeader';
import { PhotoCardImage } from '@/image_recognition/validation/card/PhotoCardImage';
import { usePhotoCard, type ShownModule } from '@/image_recognition/validation/card/usePhotoCard';
import { useLayoutStyles } from '@/image_recognition/validation/layout/useLayoutStyles';
import { Touchable } from '@/ui/components/Touchable';

interface PhotoCardProps extends ShownModule {
  /** The card's position in the carousel, from 0. */
  index: number;
  title: string;
  canEdit: boolean;
  canDelete: boolean;
  /** How many photos the module's chest freezer has; 0 for a shelf. */
  groupPhotos: number;
  isConnected: boolean;
}

/** A module's photos and state, and a menu with what can be done about them. */
export const PhotoCard = memo(function PhotoCard({
  index,
  title,
  canEdit,
  canDelete,
  groupPhotos,
  isConnected,
  ...module
}: PhotoCardProps) {
  const { width } = useLayoutStyles().carouselStyles.card;
  const card = usePhotoCard(module, isConnected);
  if (!module.photos?.length) return null;

  return (
    <View testID={PhotoValidationScreenTestIds.photoCard(index)} style={styles.card}>
      <View style={[styles.photos, { width: 0.85 * width }]}>
        <Touchable
          accessibilityRole="imagebutton"
          accessibilityLabel={title}
          onPress={card.onPhotoPress}
        >
          <PhotoCardImage photos={module.photos} />
        </Touchable>
        <PhotoCardHeader
          title={title}
          moduleId={String(index)}
          photoMode={module.protocol}
          groupPhotos={groupPhotos}
          canEdit={canEdit}
          canDelete={canDelete}
          onEdit={card.onEdit}
          onDelete={card.onDelete}
          onRefreshValidation={card.canRefreshValidation ? card.onRefreshValidation : undefined}
        />
      </View>
      <PhotoCardFooter
        moduleId={module.id}
        isConnected={isConnected}
        validationStatus={module.validationStatus}
        disapprovedReasons={card.disapprovedReasons}
        onEdit={card.onEdit}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { maxHeight: '100%', alignItems: 'center' },
  // The photos shrink if the footer needs more space for a long text.
  photos: { flexShrink: 1, alignItems: 'center', overflow: 'hidden' },
});
