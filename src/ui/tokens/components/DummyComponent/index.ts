export { DummyComponent } from '@/ui/tokens/components/DummyComponent/DummyComponent';
