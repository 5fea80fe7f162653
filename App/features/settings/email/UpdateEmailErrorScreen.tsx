import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles } from '@/theme';

interface Props {
  title: string;
  message: string;
  submitText: string;
}

/** The address stays as it was. The button closes all that the member opened to change it. */
export function UpdateEmailErrorScreen({ title, message, submitText }: Props) {
  const { close } = useNavigate();
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <View style={styles.message}>
        <TitleSubtitleView title={title} subtitle={message} />
      </View>
      <Button onPress={close}>{submitText}</Button>
    </View>
  );
}

const styles = StyleSheet.create({ message: { flex: 1, justifyContent: 'center' } });
