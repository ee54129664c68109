import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import type { GradientKey } from 'vantu-ui/theme/gradients';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { GallerySample } from './GallerySample';
import { pulseAnimation } from './pulseAnimation';

export function GalleryGradients() {
  const { gradients } = useDesignTheme();
  return (
    <>
      <GallerySample label="Vector animation">
        <VectorAnimationView source={pulseAnimation} autoPlay loop style={{ height: 64 }} />
      </GallerySample>
      {(Object.keys(gradients) as GradientKey[]).map((name) => (
        <GallerySample key={name} label={name}>
          <GradientBox colors={name} height={48} borderRadius={16} useAngle angle={90} />
        </GallerySample>
      ))}
    </>
  );
}
