import { useNavigation } from '@react-navigation/native';

import { refreshOwnPictures } from '@/api/ProgressPictures';
import { useGetProgressPicturesQuery } from '@/definitions/graphql/generated';
import { getMenuOption } from '../getMenuOption';

/** Opens the editor of a new collage, which offers her earlier pictures too. */
export function useCreateCollage() {
  const navigation = useNavigation();
  const picturesTotal = useGetProgressPicturesQuery({ limit: 1 }).data?.progressPictures.total;
  return () =>
    navigation.navigate('AddCollage', {
      getMenuOption: () => getMenuOption('collages', picturesTotal),
      onFinishedCallBack: () => void refreshOwnPictures('collages'),
    });
}
