/** The parts of a strategy's card. */
export { StrategyCardBonus } from '@/perfect_store/components/strategyCard/StrategyCardBonus';
export { StrategyCardContent } from '@/perfect_store/components/strategyCard/StrategyCardContent';
export { StrategyCardFooter } from '@/perfect_store/components/strategyCard/StrategyCardFooter';
export { StrategyCardScore } from '@/perfect_store/components/strategyCard/StrategyCardScore';
export { StrategyCardTitle } from '@/perfect_store/components/strategyCard/StrategyCardTitle';
