export { CardDetailsSkeleton } from '@/components/cards/CardDetailsSkeleton';
