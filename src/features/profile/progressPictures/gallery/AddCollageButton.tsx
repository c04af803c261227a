import { TouchableScale } from '@/components/press/TouchableScale';
import { useCreateCollage } from '../collage/useCreateCollage';
import { AddButton } from './AddButton';

export function AddCollageButton() {
  const createCollage = useCreateCollage();
  return (
    <TouchableScale activeScale={1} activeOpacity={0.7} onPress={createCollage}>
      <AddButton what="collage" />
    </TouchableScale>
  );
}
