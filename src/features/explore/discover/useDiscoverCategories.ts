import {
  useGetFixedWorkoutListQuery,
  useGetWorkoutListQuery,
  type FixedCategoryWorkoutListItemFragment,
} from '@/definitions/graphql/generated';
import type { WorkoutsListHeader } from '@/features/workout/WorkoutsList';
import { I18n } from '@/localisation/I18n';

interface DiscoverList {
  slug: string;
  header: WorkoutsListHeader;
  isError: boolean;
  isLoading: boolean;
  onRetry: () => unknown;
  /** Absent until it has arrived. */
  workoutList?: FixedCategoryWorkoutListItemFragment[];
}

function useFixedList(slug: string, header: WorkoutsListHeader): DiscoverList {
  const { data, isError, isLoading, refetch } = useGetFixedWorkoutListQuery({ slug });
  return { slug, header, isError, isLoading, onRetry: refetch, workoutList: data?.fixedWorkoutList?.data };
}

function useList(slug: string, header: WorkoutsListHeader): DiscoverList {
  const { data, isError, isLoading, refetch } = useGetWorkoutListQuery({ findWorkoutListType: { slug } });
  return {
    slug,
    header,
    isError,
    isLoading,
    onRetry: refetch,
    workoutList: data?.workoutList?.items?.map(({ workout }) => workout),
  };
}

/** The hand-picked rows of the discover page. */
export function useDiscoverCategories() {
  const popular = useFixedList('popular-this-week', {
    image: require('@/static/explore/discover/popular_this_week.webp'),
    title: I18n.t('explore.popularThisWeek'),
  });
  const bodyweight = useFixedList('bodyweight', {
    image: require('@/static/explore/discover/no_equipments.webp'),
    title: I18n.t('workout.noEquipment'),
  });
  const noJumping = useList('no-jumping-low-impact', {
    image: require('@/static/explore/discover/no_jumping_low_impact.webp'),
    title: I18n.t('explore.noJumping'),
  });
  const office = useList('office-ladys-essentials', {
    image: require('@/static/explore/discover/office_ladys_essentials.webp'),
    title: I18n.t('explore.officeLadyEssentials'),
  });
  const sweat = useList('sweat-is-fats-crying', {
    image: require('@/static/explore/discover/sweat_is_fats_crying.webp'),
    title: I18n.t('explore.sweatIsFatsCrying'),
  });
  return { fixedCategories: [popular, bodyweight], categories: [noJumping, office, sweat] };
}
