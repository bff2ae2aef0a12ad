import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has a phone's screen reader say what has come onto the page, and each text that takes its place; "" says nothing. A
 * browser's does so by the roles "alert" and "status", which phones know but don't read out.
 */
export const useAnnouncement = (text: string): void => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
};
