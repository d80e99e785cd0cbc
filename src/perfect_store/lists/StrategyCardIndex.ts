/** The parts of a strategy's card. */
export { StrategyCardBonus } from '@/perfect_store/strategyCard/StrategyCardBonus';
export { StrategyCardContent } from '@/perfect_store/strategyCard/StrategyCardContent';
export { StrategyCardFooter } from '@/perfect_store/strategyCard/StrategyCardFooter';
export { StrategyCardScore } from '@/perfect_store/strategyCard/StrategyCardScore';
export { StrategyCardTitle } from '@/perfect_store/strategyCard/StrategyCardTitle';
