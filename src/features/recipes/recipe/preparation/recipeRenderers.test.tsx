import { render, screen } from '@testing-library/react-native';

import { HtmlText } from '@/components/html/HtmlText';
import { recipeRenderers } from './recipeRenderers';

test('every item is a step, but a list within a step only names its parts', () => {
  const sauce = '<ul><li>Soy sauce</li><li>Vinegar</li></ul>';
  render(<HtmlText html={`<ol><li>Mix the sauce:${sauce}</li><li>Stir.</li></ol>`} renderers={recipeRenderers} />);
  expect(screen.getAllByText(/^步驟/)).toHaveLength(2);
  expect(screen.getAllByText('•')).toHaveLength(2);
});
