// The kit's cards for health values and exercises.
export { BrevanoActivityCard } from './components/Activity/BrevanoActivityCard';
export { BrevanoActivityCardSkeleton } from './components/Activity/BrevanoActivityCardSkeleton';
export { BrevanoActivityHeader } from './components/Activity/BrevanoActivityHeader';
export { BrevanoActivityInfo } from './components/Activity/BrevanoActivityInfo';
export { BrevanoNoActivitiesBanner } from './components/Activity/BrevanoNoActivitiesBanner';
