import { render, screen } from '@testing-library/react-native';

import colors from '../theme/colors';
import { getSelectedLabelColor } from './Option';
import { ResultsCount } from './ResultsCount';

test('a selected option stays readable on every fill', () => {
  expect([undefined, colors.v2.purple, colors.v2.lightYellow].map(getSelectedLabelColor)).toEqual([
    colors.white,
    colors.white,
    colors.v2.black3,
  ]);
});

test('the result line counts in singular and plural, and keeps quiet until it knows', async () => {
  const texts = { resultCountLabelUnique: ' Blog', resultCountLabelMultiple: ' Blogs' };
  await render(<ResultsCount {...texts} resultsCount={null} />);
  expect(screen.queryByText(/Blog/)).toBeNull();

  for (const [resultsCount, label] of [
    [0, ' Blog'],
    [1, ' Blog'],
    [2, ' Blogs'],
  ] as const) {
    await screen.rerender(<ResultsCount {...texts} resultsCount={resultsCount} />);
    expect(screen.getByText(label.trim())).toBeTruthy();
    expect(screen.getByText(String(resultsCount))).toBeTruthy();
  }
});
