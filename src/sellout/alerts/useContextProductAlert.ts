import { useContext } from 'react';
import { ProductAlertContext } from '@/sellout/alerts/productAlertContext';

export function useContextProductAlert() {
  const value = useContext(ProductAlertContext);
  if (!value) throw new Error('useContextProductAlert require ProductAlertProvider');
  return value;
}
