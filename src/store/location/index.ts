export * as LocationActions from '@/store/location/actions';
export * as LocationEffects from '@/store/location/effects';
