/*
 * Lays out a legal document as one scrolling card: title, date line, introduction, then the
 * sections with their headings. LegalText only arranges the data it is given and keeps no state;
 * every body text, from the introduction or a section, goes through Paragraph, which handles the
 * indent and the stress marks.
 */
import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

export interface LegalDocument {
  /** The header's title. */
  name: string;
  title: string;
  since: string;
  /**
   * Each text is also its paragraph's React key, so one list must not hold the same text twice.
   * The same goes for the items of a section and for the section titles.
   */
  introduction: string[];
  /** A text between two asterisks is stressed. */
  sections: { title: string; items: string[] }[];
}

export function LegalText({ document }: { document: LegalDocument }) {
  const { name, title, since, introduction, sections } = document;
  return (
    <View style={styles.page}>
      <PageNavBar>{name}</PageNavBar>
      <PageContainer>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.document}>
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
          <Text style={styles.since}>{since}</Text>
          {introduction.map((text) => (
            <Paragraph key={text}>{text}</Paragraph>
          ))}
          {sections.map((section) => (
            <View key={section.title} style={styles.section}>
              <Text style={styles.heading} accessibilityRole="header">
                {section.title}
              </Text>
              {section.items.map((text) => (
                <Paragraph key={text}>{text}</Paragraph>
              ))}
            </View>
          ))}
        </ScrollView>
      </PageContainer>
    </View>
  );
}

/**
 * Splitting at the asterisks puts plain parts at even indexes and stressed ones at odd: 'a*b*c'
 * becomes 'a', 'b', 'c', and only 'b' is stressed. Asterisks must come in pairs, since after a
 * single one the whole rest counts as stressed. The two ideographic spaces in front indent the
 * first line.
 */
function Paragraph({ children }: { children: string }) {
  return (
    <Text style={styles.text}>
      {'\u3000\u3000'}
      {children.split('*').map((part, index) =>
        index % 2 ? (
          <Text key={part} style={styles.stressed}>
            {part}
          </Text>
        ) : (
          part
        ),
      )}
    </Text>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  document: {
    gap: 10,
    marginBottom: 24,
    paddingVertical: 24,
    paddingHorizontal: 20,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center', color: theme.dark },
  since: { marginBottom: 8, fontSize: 12, lineHeight: 18, textAlign: 'center', color: theme.gray },
  section: { gap: 10, marginTop: 14 },
  heading: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: theme.dark },
  text: { fontSize: 14, lineHeight: 24, color: theme.color_text_secondary },
  stressed: { fontWeight: '600', textDecorationLine: 'underline', color: theme.dark },
});
