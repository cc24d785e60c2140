/// <reference types="expo/types/metro-require" />
import { SafeAreaView } from "react-native-safe-area-context";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ComponentType } from "react";
import { ScreenBg } from "@/ui/panels";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";

/** Each file of the gallery's folder is a section that exports its component. */
const files = require.context("../ui/gallery", false, /\.tsx$/);
const sections = files.keys().map((file) => ({
  name: file.replace(/^\.\/|\.tsx$/g, ""),
  Section: files<{ default: ComponentType }>(file).default,
}));

/** All pieces of the kit in all their states. Release builds leave it out. */
export default function Gallery() {
  return (
    <ScreenBg>
      <SafeAreaView style={s.fill}>
        <ScrollView testID="gallery" contentContainerStyle={s.page}>
          {sections.map(({ name, Section }) => (
            <View key={name} testID={`gallery:${name}`} style={s.section}>
              <T display light size={22}>
                {name}
              </T>
              <Section />
            </View>
          ))}
        </ScrollView>
      </SafeAreaView>
    </ScreenBg>
  );
}

const s = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: space.md, gap: space.xl },
  section: { gap: space.md },
});
