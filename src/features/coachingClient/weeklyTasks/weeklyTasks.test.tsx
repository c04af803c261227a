import { render, screen, fireEvent } from '@testing-library/react-native';

import { I18n } from '../../../localisation/I18n';
import { getExerciseFormTaskState, getShouldDisplayExerciseFormTaskButton } from './tasks/exerciseFormTask';
import { CollapsibleText } from './words/CollapsibleText';
import { processHtml } from './words/processHtml';

test.each([
  ['done this week', true, false, 'complete'],
  ['done in a past week', true, true, 'complete'],
  ['open this week', false, false, 'to-do'],
  ['never done', false, true, 'overdue'],
])('a task %s', (_, hasSubmission, isPastWeek, state) => {
  expect(getExerciseFormTaskState({ hasSubmission, isPastWeek })).toBe(state);
});

test('an answer can be opened when it says or shows something', () => {
  const film = { id: 'film', url: 'https://films.test/share/1' };
  const isShown = (coachFeedback: Parameters<typeof getShouldDisplayExerciseFormTaskButton>[0]['coachFeedback']) =>
    getShouldDisplayExerciseFormTaskButton({ state: 'complete', coachFeedback });
  expect(isShown({ note: '', videos: [film] })).toBe(true);
  expect(isShown({ note: 'Good.', videos: [] })).toBe(true);
  expect(isShown({ note: '', videos: [] })).toBe(false);
  expect(isShown(null)).toBe(false);
});

test.each([
  ['a colour', '<strong class="a" style="color: rgb(1,2,3);">a</strong> b', '<span style="color: rgb(1,2,3);"><strong class="a">a</strong></span> b'],
  ['a colour that ends with its paragraph', '<p style="color: red">a <em>b</em> c</p><p>d</p>', '<span style="color: red"><p>a <em>b</em> c</p></span><p>d</p>'],
  ['done items', '<ul data-checked="true"><li>a</li>\n<li>b</li></ul>', '<ul data-checked="true"><li>✅ a</li>\n<li>✅ b</li></ul>'],
  ['open items', '<ul data-checked="false"><li>a</li></ul>', '<ul data-checked="false"><li>&thinsp;▢\u2002\u2006a</li></ul>'],
  ['an indented item', '<ul><li class="ql-indent-2">a</li></ul>', `<ul><li class="ql-indent-2">${'\u00A0'.repeat(8)}📌 a</li></ul>`],
  ['a numbered list', '<ol><li>a</li></ol>', '<ol><li>a</li></ol>'],
])('the editor’s marks become text: %s', (_, html, expected) => expect(processHtml(html)).toBe(expected));

test('a note shows its colours, keeps a highlight behind the letters, and numbers only numbered lists', () => {
  render(
    <CollapsibleText
      text={
        '<p>Slow <strong style="color: rgb(1,2,3);">down</strong> now</p><p><span style="background-color: rgb(9,9,9)">marked</span></p>' +
        '<ul><li>pin</li></ul><ol><li>one</li></ol>'
      }
    />,
  );
  expect(screen.getByText('down')).toHaveStyle({ color: 'rgb(1, 2, 3)' });
  expect(screen.getByText('marked')).not.toHaveStyle({ color: 'rgb(9, 9, 9)' });
  expect(screen.getByText('📌 pin')).toBeOnTheScreen();
  expect(screen.getByText('1.')).toBeOnTheScreen();
  expect(screen.queryByText('•')).toBeNull();
});

test('a long note unfolds, a short one needs no button', () => {
  render(<CollapsibleText text="2 < 3, and that is all." />);
  const measure = (height: number) =>
    fireEvent(screen.getByText(/that is all/).parent!, 'layout', { nativeEvent: { layout: { height } } });
  measure(60);
  expect(screen.queryByRole('button')).toBeNull();
  measure(80);
  fireEvent.press(screen.getByText(I18n.t('global.readMore')));
  expect(screen.getByText(I18n.t('global.readLess'))).toBeOnTheScreen();
});
