import { useNavigation } from '@react-navigation/native';

import { refreshOwnPictures } from '../../../../api/ProgressPictures';
import { TouchableScale } from '../../../../components/press/TouchableScale';
import { useGetProgressPicturesQuery } from '../../../../definitions/graphql/generated';
import { getMenuOption } from '../getMenuOption';
import { AddButton } from './AddButton';

export function AddCollageButton() {
  const navigation = useNavigation();
  const total = useGetProgressPicturesQuery({ limit: 1 }).data?.progressPictures.total;
  const open = () =>
    navigation.navigate('AddCollage', {
      getMenuOption: () => getMenuOption('collages', total),
      onFinishedCallBack: () => void refreshOwnPictures('collages'),
    });
  return (
    <TouchableScale activeScale={1} activeOpacity={0.7} onPress={open}>
      <AddButton what="collage" />
    </TouchableScale>
  );
}
