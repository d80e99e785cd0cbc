import { useState, type ReactElement, type ReactNode } from 'react';
import { Pressable } from 'react-native';
import { Tooltip } from '@/ui/components/Tooltip';

interface HelpIconProps {
  /** Tells screen readers what the icon explains. */
  label: string;
  content: ReactNode;
  /** The icon itself. */
  children: ReactElement;
}

/** A small icon beside a label; a press opens an explanation above the icon. */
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
