import { fireEvent, render, screen } from '@testing-library/react-native';

import { I18n } from '@/localisation/I18n';
import { FixedTabBarWithSearch } from './FixedTabBarWithSearch';

test('a cancelled search stays empty when an iPhone corrects the last word afterwards', async () => {
  I18n.locale = 'en-US';
  const nothing = () => undefined;
  await render(
    <FixedTabBarWithSearch
      tabs={[]}
      horizontalAnimatedValue={{ get: () => 0 } as never}
      inputPlaceholder="Search"
      isSearching
      onPressTab={nothing}
      onTextChange={nothing}
      onSearchStarts={nothing}
      onSearchEnds={nothing}
    />,
  );
  const field = () => screen.getByLabelText('Search');
  await fireEvent(field(), 'focus');
  await fireEvent.changeText(field(), 'Sqaut');
  await fireEvent.press(screen.getByText('Cancel'));
  await fireEvent.changeText(field(), 'Squat');
  expect(field()).toHaveProp('value', '');

  await fireEvent(field(), 'focus');
  await fireEvent.changeText(field(), 'S');
  expect(field()).toHaveProp('value', 'S');
});
