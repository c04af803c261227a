import { StyleSheet, View } from 'react-native';

import { Icon } from '../../components/icons/Icon';
import { useModal } from '../../components/modals/useModal';
import { NativePicker } from '../../components/pickers/NativePicker';
import { NativeSelectionMenu } from '../../components/pickers/NativeSelectionMenu';
import { TouchableScale } from '../../components/press/TouchableScale';
import { Text } from '../../components/text/Text';
import colors from '../../components/theme/colors';
import { languageSelectStyles } from '../../components/theme/styles/languageSelectStyles';
import { I18n } from '../../localisation/I18n';
import { isIOS } from '../../utils/os';
import type { ExploreCategoryAvailableSort } from './exploreFilters';

interface Props {
  currentSort: ExploreCategoryAvailableSort;
  /** Offered in the order of the record. */
  enabledSorts: Partial<Record<ExploreCategoryAvailableSort, boolean>>;
  onChangeSort: (sort: ExploreCategoryAvailableSort) => void;
}

const getLabel = (sort: ExploreCategoryAvailableSort) => I18n.t(`explore.category.sort.${sort}`);

/** The box that tells how workouts are sorted: a wheel on iOS, a drop-down menu elsewhere. */
export function SortSelect({ currentSort, enabledSorts, onChangeSort }: Props) {
  const { openModal, closeModal } = useModal();
  const sorts = (Object.keys(enabledSorts) as ExploreCategoryAvailableSort[]).filter((sort) => enabledSorts[sort] === true);
  const title = I18n.t('explore.category.sort.sortModalTitle');

  const box = (
    <View style={[languageSelectStyles.row, styles.row]}>
      <View style={languageSelectStyles.value}>
        <Text look="body" numberOfLines={1} style={styles.label}>
          {getLabel(currentSort)}
        </Text>
      </View>
      <View style={[languageSelectStyles.arrow, styles.arrow]}>
        <Icon name="chevron-down" size={16} strokeWidth={2.4} color={colors.white} />
      </View>
    </View>
  );
  if (!isIOS) {
    return (
      <NativeSelectionMenu
        accessibilityLabel={`${title}: ${getLabel(currentSort)}`}
        options={[I18n.t('global.cancel'), ...sorts.map(getLabel)]}
        selectedIndex={sorts.indexOf(currentSort)}
        onPress={(_label, index) => {
          if (index !== undefined) onChangeSort(sorts[index]);
        }}
        style={styles.box}
      >
        {box}
      </NativeSelectionMenu>
    );
  }

  const openPicker = () =>
    openModal({
      ModalComponent: NativePicker<ExploreCategoryAvailableSort>,
      position: 'bottom',
      modalProps: {
        title,
        items: sorts.map((sort) => ({ value: sort, label: getLabel(sort) })),
        selectedValue: currentSort,
        shouldConfirm: false,
        onValueChange: (sort) => {
          closeModal();
          onChangeSort(sort);
        },
      },
    });
  return (
    <TouchableScale activeScale={1} activeOpacity={0.7} onPress={openPicker} style={styles.box}>
      {box}
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  box: { width: 180, borderWidth: 1, borderColor: colors.v2.black4, borderRadius: 10 },
  row: { backgroundColor: colors.white },
  label: { textTransform: 'capitalize' },
  arrow: { paddingHorizontal: 12, backgroundColor: colors.v2.black4 },
});
