// The phones' entry: the host app loads this bundle once per process.
import '@/app/entry';
