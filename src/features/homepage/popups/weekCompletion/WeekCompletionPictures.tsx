import { Text } from '@/components/text/Text';
import type { GetWeekCompletionSummaryQuery } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { formatCounter } from '@/utils/numbers';
import { MembersWhoCompleted } from '../MembersWhoCompleted';

/** The accent of a finished week. */
export const BADGE_COLOR = '#EE9DE3';

interface Props {
  completionSummaryQuery: { data?: GetWeekCompletionSummaryQuery; isLoading: boolean };
}

/** She and 1,234 others. */
export function WeekCompletionPictures({ completionSummaryQuery: { data, isLoading } }: Props) {
  const summary = data?.weekCompletionSummary;
  const count = Number(summary?.numberOfPeopleWhoCompleted ?? 0);
  return (
    <MembersWhoCompleted
      isLoading={isLoading}
      count={count}
      pictures={summary?.peopleWhoCompletedRandomPictures}
      color={BADGE_COLOR}
    >
      {count > 0 ? (
        <>
          {I18n.t('weekCompletionModal.motivationalMessage1')}
          <Text look="inherit" weight="bold" color={BADGE_COLOR}>
            {`${formatCounter(count)} `}
          </Text>
          {I18n.t('weekCompletionModal.motivationalMessage2')}
        </>
      ) : null}
    </MembersWhoCompleted>
  );
}
