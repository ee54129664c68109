import { ShapesView } from 'vantu-ui/icons/ShapesView';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface GalleryDrawingProps {
  width: number;
  height: number;
}

/** Stands for the pictures that products bring along. */
export function GalleryDrawing({ width, height }: GalleryDrawingProps) {
  const { colors } = useDesignTheme();
  return (
    <ShapesView
      shapes={[
        ['circle', { cx: 50, cy: 50, r: 40 }],
        ['path', { d: 'M22 60 42 40l14 12 22-24M64 28h14v14' }],
      ]}
      viewBox="0 0 100 100"
      width={width}
      height={height}
      color={colors.accentA}
      strokeWidth={3}
      fillOpacity={0.12}
    />
  );
}
