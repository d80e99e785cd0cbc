/** The parameters in the page's address. */
export interface Launch {
  open: string | null;
  /** The component's properties as JSON. */
  props: string;
  os: 'android' | 'ios';
  /** The device's preferred languages, best first. */
  languages: string[];
}

export function parseLaunch(search: string): Launch {
  const query = new URLSearchParams(search);
  return {
    open: query.get('open'),
    props: query.get('props') ?? '{}',
    os: query.get('os') === 'ios' ? 'ios' : 'android',
    languages: (query.get('lang') ?? 'en-US').split(','),
  };
}

export function toSearch({ open, props, os, languages }: Launch): string {
  const query = new URLSearchParams(open ? { open, props } : {});
  query.set('os', os);
  query.set('lang', languages.join());
  return `?${query}`;
}
