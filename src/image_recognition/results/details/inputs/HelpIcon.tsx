import { useState, type ReactElement, type ReactNode } from 'react';
import { Pressable } from 'react-native';
import { Tooltip } from '@/ui/components/Tooltip';

interface HelpIconProps {
  /** What the icon explains, for screen readers. */
  label: string;
  content: ReactNode;
  /** The icon. */
  children: ReactElement;
}

/** A small icon beside a field's label that opens an explanation above itself. */
export function HelpIcon({ label, content, children }: HelpIconProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Tooltip isVisible={isOpen} content={content} onClose={() => setIsOpen(false)}>
      <Pressable
        accessibilityRole="button"
        aria-label={label}
        hitSlop={15}
        onPress={() => setIsOpen(true)}
      >
        {children}
      </Pressable>
    </Tooltip>
  );
}
