export { OptimizedDescription } from './OptimizedDescription';
export { OptimizedDynamicOffPeak } from './OptimizedDynamicOffPeak';
export { OptimizedOffPeakDescription } from './OptimizedOffPeakDescription';
export { OptimizedSlider } from './OptimizedSlider';
export type { OffPeakPlan } from './planOffPeak';
export { useOptimizedOffPeak } from './useOptimizedOffPeak';
