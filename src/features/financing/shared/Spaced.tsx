import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { gridUnits } from '@/components/tokens/gridUnits';

/** Gives a choice or a date the room below it that a text field keeps for its message. */
export const Spaced = ({ children }: { children: ReactNode }) => <View style={styles.room}>{children}</View>;

const styles = StyleSheet.create({ room: { marginBottom: gridUnits(2) } });
