import { Text, View } from "react-native";

/** The least that the toolkit can draw: what the real start is measured against. */
export default function BarePage() {
  return (
    <View testID="bare">
      <Text>Nothing here</Text>
    </View>
  );
}
